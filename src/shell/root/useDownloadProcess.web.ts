/** A browser keeps no copies of media. */
export function useDownloadProcess() {}
