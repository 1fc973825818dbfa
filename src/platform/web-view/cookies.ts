/** Those of the pages that web views have shown. A browser's are its own. */
export declare const clearCookies: () => void;
