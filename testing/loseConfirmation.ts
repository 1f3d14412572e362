/** From now on a wallet pays, and the phone never hears of it. `fetch` is that of `connectToSandbox`. */
export function loseConfirmation(fetch: jest.Mock) {
  const reach = fetch.getMockImplementation();
  fetch.mockImplementation(async (address: string, request: RequestInit) => {
    const answer = await reach?.(address, request);
    if (address.endsWith('/confirm')) throw new Error('The connection was lost.');
    return answer;
  });
}
