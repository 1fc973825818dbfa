/*
 * Draws the header used while browsing one's own tips: a menu or back button, the current type as
 * a title that can be pressed, and an optional edit button. The only state here is whether the
 * type sheet is open. The title opens the sheet, and a choice in it closes it and goes up through
 * `onTypePress`; the caller then sends the new type back as `selectedType`, which changes the
 * title.
 */
import Pencil from 'lucide-react-native/icons/pencil';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { Design } from '#/models/design/design';
import type { TipsType } from '#/models/tips/tipsEnums';
import { IconButton } from '#/views/components/buttons/IconButton';
import { Touchable } from '#/views/components/buttons/Touchable';
import { lineIcon } from '#/views/components/icons/icon';
import { TriangleShape } from '#/views/components/images/TriangleShape';
import { BackButton } from '#/views/components/page/header/BackButton';
import { HeaderContainer } from '#/views/components/page/header/HeaderContainer';
import { sideButtonStyle } from '#/views/components/page/header/headerParts';
import { MenuButton } from '#/views/components/page/header/MenuButton';
import { Text } from '#/views/components/text/Text';
import { bodyText } from '#/views/components/theme/palette';
import { getTipsTypeOwnLabel } from '#/views/tips/tipLooks';
import { TipsTypeBottomSheet } from './TipsTypeBottomSheet';

type Props = {
  /** The type cannot be changed. */
  disabled?: boolean;
  design: Design;
  /**
   * Undefined means that no type filter applies, and the title then shows the label for all types.
   */
  selectedType?: TipsType;
  onEditPress: () => void;
  /**
   * Receives undefined when all types are chosen, so a caller must not take a missing type for a
   * cancelled choice. Closing the sheet without choosing does not call it.
   */
  onTypePress: (type: TipsType | undefined) => void;
  /**
   * Controls the button alone. Its side container is rendered either way, so the title does not
   * shift when the button comes and goes.
   */
  showEditButton: boolean;
  showMenuButton: boolean;
};

const EditIcon = lineIcon(Pencil);

export function TipsEditListHeader(props: Props) {
  const { disabled, design, selectedType, onEditPress, onTypePress, showEditButton, showMenuButton } = props;
  const t = useTranslation();
  // Local to this header, so it is lost on unmount. `TipsEditList` unmounts the header on entering
  // selection, and the sheet is therefore closed when browsing resumes.
  const [isSheetOpen, setIsSheetOpen] = useState(false);
  // `disabled` blocks the press that opens the sheet and hides the triangle, leaving a plain
  // title. It does not close a sheet that is already open.
  return (
    <>
      <HeaderContainer>
        <View style={styles.side}>
          {showMenuButton ? (
            <MenuButton design={design} style={sideButtonStyle} />
          ) : (
            <BackButton color={design.mainColor} />
          )}
        </View>
        <View role="heading" style={styles.title}>
          <Touchable
            accessibilityState={{ expanded: isSheetOpen }}
            disabled={disabled}
            onPress={() => setIsSheetOpen(true)}
            style={styles.type}
          >
            <Text numberOfLines={1} style={styles.label}>
              {getTipsTypeOwnLabel(selectedType)}
            </Text>
            {!disabled && <TriangleShape direction="down" width={10} height={6} color="#8E8E8E" />}
          </Touchable>
        </View>
        <View style={[styles.side, styles.end]}>
          {showEditButton && (
            <IconButton
              Icon={EditIcon}
              accessibilityLabel={t('global-user:modify')}
              fill={design.mainColor}
              onPress={onEditPress}
              iconStyle={styles.pencil}
              style={styles.edit}
            />
          )}
        </View>
      </HeaderContainer>
      {isSheetOpen && (
        <TipsTypeBottomSheet
          selectedType={selectedType}
          onClose={() => setIsSheetOpen(false)}
          onTypePress={(type) => {
            // The sheet only reports the choice, so it has to be closed here. Without this line it
            // would stay open over the newly filtered list.
            setIsSheetOpen(false);
            onTypePress(type);
          }}
        />
      )}
    </>
  );
}

/**
 * Both sides have the same fixed width of 60, which keeps the title centred with or without the
 * edit button, whose 50 fits inside. The title takes the full height, making the whole middle of
 * the header pressable, and `flexShrink` lets a long label give way to the triangle.
 */
const styles = StyleSheet.create({
  side: { width: 60 },
  end: { alignItems: 'flex-end' },
  title: { flex: 1, height: '100%' },
  type: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
  label: { flexShrink: 1, fontSize: 18, color: bodyText },
  edit: { width: 50, height: 50, alignItems: 'center', justifyContent: 'center', outlineOffset: -4 },
  pencil: { width: 20, height: 20 },
});
