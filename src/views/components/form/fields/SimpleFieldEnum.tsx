/*
 * Offers a fixed set of values as chips, of which one or, with `isMulti`, several can be chosen.
 * The chips report a single choice, and this component turns it into the value that the owner is
 * given.
 */
import { View } from 'react-native';
import type { PossibleValue } from '#/models/forms/fieldDefinition';
import type { FieldProps, OnFieldChange } from './fieldProps';
import { FieldHeading, FieldsSectionDescription } from './fieldTexts';
import { ValueChipsArea } from './valueChips';

type Props = FieldProps & {
  /** One of the possible values; with `isMulti`, a list of them. */
  value?: unknown;
  onChange?: OnFieldChange<unknown>;
  possibleValues?: readonly PossibleValue[];
  isMulti?: boolean;
  isLarge?: boolean;
};

export function SimpleFieldEnum({ value, onChange, isMulti, label, ...props }: Props) {
  // A value that isn't a list, such as null, counts as nothing chosen yet.
  const chosen: readonly unknown[] = Array.isArray(value) ? value : [];
  // Builds a new list and leaves the owner's untouched: with [a, b], pressing a gives [b], and
  // pressing c gives [a, b, c].
  const toggled = (choice: unknown) =>
    chosen.includes(choice) ? chosen.filter((other) => other !== choice) : [...chosen, choice];

  return (
    <View role="group" aria-label={label} style={props.containerStyle}>
      <FieldHeading label={label} error={props.error} />
      <ValueChipsArea
        possibleValues={props.possibleValues}
        value={value}
        isMulti={isMulti}
        isLarge={props.isLarge}
        isDisabled={props.readonly}
        onCheckForValueSelected={isMulti ? (choice) => chosen.includes(choice) : undefined}
        onSelect={(choice) => onChange?.(isMulti ? toggled(choice) : choice)}
      />
      <FieldsSectionDescription description={props.description} />
    </View>
  );
}
