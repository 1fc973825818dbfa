/*
 * Shows a choice button for anonymous login, or a spinner while the account is being created.
 */
import { GridSpinner } from '#/views/components/loaders/spinners';
import { useDesign } from '#/views/components/theme/useDesign';
import { ChoiceButton, type ChoiceLook } from './ChoiceButton';

type Props = ChoiceLook & { isCreating: boolean; onPress: () => void };

/** Creates an account without a login or a password. */
export function AnonymousLoginButton({ isCreating, ...button }: Props) {
  const { mainColor } = useDesign();
  // The spinner takes the button's place, so a second press cannot start another creation
  // meanwhile.
  return isCreating ? <GridSpinner size={80} color={mainColor} /> : <ChoiceButton {...button} />;
}
