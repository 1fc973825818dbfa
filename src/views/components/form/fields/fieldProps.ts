import type { StyleProp, ViewStyle } from 'react-native';

/** What every control of a form is given. It keeps neither its value nor its error. */
export type FieldProps = {
  label?: string;
  description?: string;
  error?: string;
  readonly?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
};

/** The owner validates unless `shouldValidate` is false. */
export type OnFieldChange<Value> = (value: Value, shouldValidate?: boolean) => void;
