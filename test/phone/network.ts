const network = globalThis.fetch;

let isCut = false;
let failures: string[] = [];

/** Neither the API nor any medium can be reached. Returns what brings the network back. */
export function cutNetwork() {
  isCut = true;
  return restoreNetwork;
}

/** This test's requests that were refused or got no answer, the latest last. */
export const failedRequests = (): readonly string[] => failures;

globalThis.fetch = async (input, options) => {
  const fail = (reason: unknown) => failures.push(`${options?.method ?? 'GET'} ${input}: ${reason}`);
  try {
    if (isCut) throw new TypeError('Network request failed');
    const answer = await network(input, options);
    if (!answer.ok) fail(answer.status);
    return answer;
  } catch (error) {
    fail(error);
    throw error;
  }
};

function restoreNetwork() {
  isCut = false;
}

beforeEach(() => {
  restoreNetwork();
  failures = [];
});
