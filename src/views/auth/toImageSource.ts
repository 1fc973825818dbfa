export const toImageSource = (uri: string | undefined) => (uri ? { uri } : undefined);
