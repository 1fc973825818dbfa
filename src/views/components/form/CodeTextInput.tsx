import { useState } from 'react';
import type { TextInputProps } from 'react-native';
import { TextInput } from './TextInput';

/** The bare field for a short code. What is pasted may have blanks around it, which a field's own limit would count. */
export function CodeTextInput({ maxLength, defaultValue = '', onChangeText, ...props }: TextInputProps) {
  const [text, setText] = useState(defaultValue);
  const change = (typed: string) => {
    const code = typed.trim().slice(0, maxLength);
    setText(code);
    onChangeText?.(code);
  };
  return <TextInput autoComplete="off" autoCorrect={false} value={text} {...props} onChangeText={change} />;
}
