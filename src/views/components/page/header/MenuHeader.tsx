/*
 * Joins the menu button, a title and a spacer of the button's width, which centres the title. The
 * design is read here and handed to the button.
 */
import { getDesign } from '#/models/design/selectors';
import { useAppSelector } from '#/store/hooks';
import { HeaderContainer } from './HeaderContainer';
import { HeaderSpacer, HeaderTitle, sideButtonStyle } from './headerParts';
import { MenuButton } from './MenuButton';

export function MenuHeader({ title }: { title?: string }) {
  const design = useAppSelector(getDesign);
  return (
    <HeaderContainer>
      <MenuButton design={design} style={sideButtonStyle} />
      <HeaderTitle title={title} />
      <HeaderSpacer />
    </HeaderContainer>
  );
}
