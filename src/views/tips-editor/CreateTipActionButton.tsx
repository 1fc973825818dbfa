/*
 * Shows a floating button that opens the tip editor, provided the user may post at least one of
 * the written types. The posting rights are evaluated in a store selector, so the button appears,
 * goes or changes type with them. The type found is the one passed to the editor.
 */
import Plus from 'lucide-react-native/icons/plus';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { Design } from '#/models/design/design';
import { canUserPostTipsType } from '#/models/tips/postingRights';
import { TIPS_TYPE } from '#/models/tips/tipsEnums';
import type { Id } from '#/models/types';
import { goToEditTips } from '#/navigation/actions/tipsEditor';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { RoundFloatingButton } from '#/views/components/buttons/RoundFloatingButton';
import { lineIcon } from '#/views/components/icons/icon';

type Props = { design: Design; sourcePage?: string; communityId?: Id; style?: StyleProp<ViewStyle> };

const PlusIcon = lineIcon(Plus);

/**
 * The order is the priority: a user allowed both gets `INFORMATION`, and `QUESTION` is used only
 * when the first is refused.
 */
const WRITTEN_TYPES = [TIPS_TYPE.INFORMATION, TIPS_TYPE.QUESTION];

/** Placeholder: it offers no choice of type yet, and opens the editor on the first one that is allowed. */
export function CreateTipActionButton({ design, sourcePage, communityId, style }: Props) {
  const t = useTranslation();
  const dispatch = useAppDispatch();
  // `onlyFeed` is true for the exact page name 'Flux' and false for another or none. `find` stops
  // at the first allowed type and gives undefined if there is none.
  const tipsType = useAppSelector((state) =>
    WRITTEN_TYPES.find((type) =>
      canUserPostTipsType({ state, tipsType: type, onlyFeed: sourcePage === 'Flux', communityId }),
    ),
  );
  if (!tipsType) return null;
  return (
    <RoundFloatingButton
      accessibilityLabel={t('global-user:tipsEdit.createTips')}
      Icon={PlusIcon}
      btnColor={design.mainColor}
      iconColor={design.mainColorText}
      onPress={() => dispatch(goToEditTips({ tipsType, sourcePage, sourceUserGroupId: communityId }))}
      style={[styles.button, style]}
    />
  );
}

/**
 * The caller's `style` comes after this one, so it can move the button.
 */
const styles = StyleSheet.create({ button: { position: 'absolute', right: 20, bottom: 20 } });
