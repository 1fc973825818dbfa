// Apart from the clients, so that the start-up can set the address without loading the socket library.
let baseAddress = '';

export function initSocket(address: string) {
  baseAddress = address;
}

export const getSocketAddress = (namespace: string) => baseAddress + namespace;
