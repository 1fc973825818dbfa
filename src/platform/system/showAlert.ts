/** The system's own message box. */
export declare function showAlert(message: string): void;
