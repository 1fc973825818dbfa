/*
 * Sets a cross at the left, then a title, then a spacer as wide as `sideButtonStyle`, so that the
 * title is centred. The design comes from the caller, not from the store.
 */
import type { Design } from '#/models/design/design';
import { CloseButton } from '#/views/components/buttons/CloseButton';
import { HeaderContainer } from './HeaderContainer';
import { HeaderSpacer, HeaderTitle, sideButtonStyle } from './headerParts';

/** Without `onPress`, the cross goes back. */
export function CloseHeader({ design, title, onPress }: { design: Design; title?: string; onPress?: () => void }) {
  return (
    <HeaderContainer>
      <CloseButton design={design} onPress={onPress} style={sideButtonStyle} />
      <HeaderTitle title={title} />
      <HeaderSpacer />
    </HeaderContainer>
  );
}
