export const showAlert = (message: string) => window.alert(message);
