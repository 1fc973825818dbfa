import type { Design } from '#/models/design/design';
import { darkGrey300, white } from '../theme/palette';

export type ButtonLook =
  /** The action that a screen or a modal asks for. */
  | 'primary'
  /** Another action, beside the primary one. */
  | 'secondary'
  /** The primary action where the background is the main colour. */
  | 'inverse'
  /** The way out: cancel, later, close. */
  | 'quiet';

type Colors = { bgColor: string; textColor: string; variant?: 'outlined' };

export function getButtonLook(look: ButtonLook, { mainColor, mainColorText }: Design): Colors {
  switch (look) {
    case 'primary':
      return { bgColor: mainColor, textColor: mainColorText };
    case 'secondary':
      return { bgColor: white, textColor: mainColor, variant: 'outlined' };
    case 'inverse':
      return { bgColor: mainColorText, textColor: mainColor };
    case 'quiet':
      return { bgColor: white, textColor: darkGrey300, variant: 'outlined' };
  }
}
