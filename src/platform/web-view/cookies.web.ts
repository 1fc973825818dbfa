export const clearCookies = () => {};
