import type { TextInputProps } from 'react-native';

/** For a text field that has its text selected when it takes the focus. */
export type SelectOnFocus = Pick<TextInputProps, 'selectTextOnFocus' | 'onFocus'>;

export declare const selectOnFocus: SelectOnFocus;
