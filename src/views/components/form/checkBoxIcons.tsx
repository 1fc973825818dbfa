/*
 * Builds the drawings of the checkbox, radio and toggle, and picks one by variant and checked
 * state. The drawings are made once, when the module loads, and take their colour and size when
 * they are rendered. The pickers therefore return the same components at each render; one made
 * during a render would be a new component type and would be mounted afresh.
 */
import type { ReactNode } from 'react';
import Svg, { Circle, Path, Rect } from 'react-native-svg';
import { IconBox, type IconComponent } from '../icons/icon';
import { white } from '../theme/palette';

/**
 * `CHECKBOX` is 0 and so falsy: compare a variant with `===` and do not test it for truth.
 */
export const CheckboxVariant = { CHECKBOX: 0, RADIO: 1, TOGGLE: 2 } as const;
export type CheckboxVariant = (typeof CheckboxVariant)[keyof typeof CheckboxVariant];

export type CheckBoxLook = {
  variant?: CheckboxVariant;
  isChecked?: boolean;
  useMinusIcon?: boolean;
  radioIcon?: IconComponent;
};

export function getIcon({
  variant = CheckboxVariant.CHECKBOX,
  isChecked = false,
  useMinusIcon,
  radioIcon,
}: CheckBoxLook) {
  switch (variant) {
    case CheckboxVariant.CHECKBOX:
      return getCheckBoxIcon(isChecked, useMinusIcon);
    case CheckboxVariant.RADIO:
      return getRadioIcon(isChecked, radioIcon);
    case CheckboxVariant.TOGGLE:
      return getToggleIcon(isChecked);
  }
}

/**
 * `useMinusIcon` counts only for a checked box.
 */
export function getCheckBoxIcon(isChecked: boolean, useMinusIcon?: boolean) {
  if (!isChecked) return EmptyBox;
  return useMinusIcon ? MinusBox : TickedBox;
}

/**
 * A custom `radioIcon` replaces the checked drawing only.
 */
export const getRadioIcon = (isChecked: boolean, radioIcon?: IconComponent) =>
  isChecked ? (radioIcon ?? FilledRadio) : EmptyRadio;

export const getToggleIcon = (isChecked: boolean) => (isChecked ? SwitchedOn : SwitchedOff);

function drawing(viewBox: string, shapes: (fill?: string) => ReactNode, isLine = false): IconComponent {
  return ({ fill, style }) => (
    <IconBox isLine={isLine} style={style}>
      <Svg width="100%" height="100%" viewBox={viewBox} fill="none">
        {shapes(fill)}
      </Svg>
    </IconBox>
  );
}

const markedBox = (mark: string) =>
  drawing('0 0 16 16', (fill) => (
    <>
      <Rect width={16} height={16} rx={3.5} fill={fill} />
      <Path d={mark} stroke={white} strokeWidth={2} strokeLinecap="round" strokeLinejoin="round" />
    </>
  ));

/**
 * Half of the stroke lies outside its circle: 7.25 + 0.75 = 8, so the ring just reaches the edge
 * and is not cut off. A `dotRadius` of 0 draws no dot.
 */
const radio = (dotRadius: number) =>
  drawing(
    '0 0 16 16',
    (fill) => (
      <>
        <Circle cx={8} cy={8} r={7.25} stroke={fill} strokeWidth={1.5} />
        <Circle cx={8} cy={8} r={dotRadius} fill={fill} />
      </>
    ),
    true,
  );

/**
 * The knob's radius is 7.5. At 10 it leaves 2.5 free on the left; at 26 it ends at 33.5, which is
 * 2.5 short of 36.
 */
const toggle = (knobX: number) =>
  drawing('0 0 36 20', (fill) => (
    <>
      <Rect width={36} height={20} rx={10} fill={fill} />
      <Circle cx={knobX} cy={10} r={7.5} fill={white} />
    </>
  ));

const EmptyBox = drawing(
  '0 0 16 16',
  (fill) => <Rect x={0.75} y={0.75} width={14.5} height={14.5} rx={3} stroke={fill} strokeWidth={1.5} />,
  true,
);
const TickedBox = markedBox('M4 8.3l2.8 2.7L12 5.3');
const MinusBox = markedBox('M4.5 8h7');
const EmptyRadio = radio(0);
const FilledRadio = radio(4);
const SwitchedOff = toggle(10);
const SwitchedOn = toggle(26);
