using System.Reflection;
using Xunit.Sdk;
using Xunit.v3;

[assembly: TestFramework(typeof(SharedWorkFramework))]

namespace Vantors.Tests.Shared;

/// <summary>
/// Lets several processes share one suite, since a process holds only one run at a time. Each takes the next test that no other has
/// claimed in the folder named by VANTORS_TEST_CLAIMS. Without that variable a process runs all that it is asked to.
/// </summary>
public sealed class SharedWorkFramework : XunitTestFramework
{
    protected override ITestFrameworkExecutor CreateExecutor(Assembly assembly) =>
        Environment.GetEnvironmentVariable("VANTORS_TEST_CLAIMS") is { } claims
            ? new Executor(new XunitTestAssembly(assembly), claims)
            : base.CreateExecutor(assembly);

    private sealed class Executor(IXunitTestAssembly assembly, string claims) : XunitTestFrameworkExecutor(assembly)
    {
        public override async ValueTask RunTestCases(
            IReadOnlyCollection<IXunitTestCase> tests, IMessageSink sink, ITestFrameworkExecutionOptions options, CancellationToken stop) =>
            await new Runner(claims).Run(TestAssembly, tests, sink, options, stop);
    }

    private sealed class Runner(string claims) : XunitTestAssemblyRunner
    {
        protected override async ValueTask<RunSummary> RunTestCollections(XunitTestAssemblyRunnerContext context, Exception? exception)
        {
            var summary = new RunSummary();
            foreach (var test in context.TestCases.OrderByDescending(IsLong).Where(Claim))
                summary.Aggregate(await RunTestCollection(context, test.TestCollection, [test]));
            return summary;
        }

        /// <summary>The long tests go first, so that the short ones even out the end.</summary>
        private static bool IsLong(IXunitTestCase test) => test.TestClassNamespace?.Contains("WholeGame", StringComparison.Ordinal) == true;

        private bool Claim(IXunitTestCase test)
        {
            var path = Path.Combine(claims, test.UniqueID);
            try
            {
                File.Open(path, FileMode.CreateNew, FileAccess.Write, FileShare.ReadWrite).Dispose();
                return true;
            }
            catch (IOException) when (File.Exists(path))
            {
                return false;
            }
        }
    }
}
