/*
 * Draws the panel of layout choices that slides in from the right edge, and the round button that
 * goes with it. Neither holds the open state or the chosen model: the caller passes both in and
 * hears presses through callbacks. A change of `show` sets off a spring on the panel's horizontal
 * offset, while the panel itself stays mounted and is made inert when closed. A pressed tile hands
 * its own model back to the caller, whose new `activeModel` then moves the border.
 */
import LayoutTemplate from 'lucide-react-native/icons/layout-template';
import { useEffect } from 'react';
import { Animated, ScrollView, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { Design } from '#/models/design/design';
import { OVERLAY_MODELS_ICONS } from '#/models/tips/editing/tipsEditorConstants';
import type { LayoutModel } from '#/models/tips/tipsEnums';
import { Inert } from '#/platform/input/Inert';
import { NATIVE_DRIVER, useAnimationValue } from '#/views/components/animation/animationValues';
import { RoundFloatingButton } from '#/views/components/buttons/RoundFloatingButton';
import { Touchable } from '#/views/components/buttons/Touchable';
import { toggleState } from '#/views/components/buttons/toggleState';
import { lineIcon } from '#/views/components/icons/icon';
import { SvgFromXml } from '#/views/components/images/SvgFromXml';
import { elevationStyles } from '#/views/components/theme/elevation';
import { AfterEntrance } from '../strip/AfterEntrance';

type ChooserProps = {
  show: boolean;
  models: readonly LayoutModel[];
  activeModel?: LayoutModel;
  design: Design;
  onItemPress: (model: LayoutModel) => void;
};

/** A panel along the right edge of the picture. */
export function OverlayModelChooser({ show, models, activeModel, design, onItemPress }: ChooserProps) {
  const t = useTranslation();
  // Starts at the place that fits the first `show`, so a panel mounted open has no distance to
  // slide.
  const translateX = useAnimationValue(show ? 0 : AWAY);
  useEffect(() => {
    Animated.spring(translateX, { toValue: show ? 0 : AWAY, bounciness: 4, useNativeDriver: NATIVE_DRIVER }).start();
  }, [translateX, show]);
  // This exit has to stay below the hooks: React needs the same hooks on each render, even when
  // `models` goes from empty to filled.
  if (models.length === 0) return null;

  // Tiles are labelled by position, since a model has no readable name here: the second one gets
  // the translated text followed by 2. `Inert` wraps the list because a closed panel is only moved
  // aside, not unmounted.
  return (
    <Animated.View style={[styles.panel, { transform: [{ translateX }] }]}>
      <Inert when={!show}>
        <ScrollView nestedScrollEnabled contentContainerStyle={styles.list}>
          <AfterEntrance>
            {models.map((model, index) => (
              <View key={model} style={model === activeModel && styles.active}>
                <OverlayModelItem
                  label={`${t('global-user:accessibilityLabel.textLayout')} ${index + 1}`}
                  model={model}
                  isActive={model === activeModel}
                  design={design}
                  onPress={onItemPress}
                />
              </View>
            ))}
          </AfterEntrance>
        </ScrollView>
      </Inert>
    </Animated.View>
  );
}

type ItemProps = {
  label: string;
  model: LayoutModel;
  isActive: boolean;
  design: Design;
  onPress: (model: LayoutModel) => void;
};

export function OverlayModelItem({ label, model, isActive, design, onPress }: ItemProps) {
  const icon = OVERLAY_MODELS_ICONS[model];
  // A model with no icon draws no tile, but its wrapper in the chooser remains, so the numbers of
  // the later labels still count it.
  if (!icon) return null;
  return (
    <Touchable aria-label={label} {...toggleState(isActive)} onPress={() => onPress(model)} style={styles.tile}>
      <SvgFromXml xml={icon} fill={design.mainColor} style={styles.icon} />
    </Touchable>
  );
}

type ButtonProps = { design: Design; isOpen: boolean; onPress: () => void };

export function OverlayModelChooserButton({ design, isOpen, onPress }: ButtonProps) {
  const t = useTranslation();
  return (
    <RoundFloatingButton
      small
      accessibilityLabel={t('global-user:accessibilityLabel.textLayout')}
      aria-expanded={isOpen}
      Icon={LayoutIcon}
      iconSize={20}
      btnColor={design.mainColor}
      iconColor={design.mainColorText}
      onPress={onPress}
    />
  );
}

const LayoutIcon = lineIcon(LayoutTemplate);
/**
 * Must exceed the panel's width of 160: at 170 the closed panel rests 10 beyond the edge, which
 * leaves some room for its shadow and the swing of the spring.
 */
const AWAY = 170;

/**
 * The icon has the tile's proportions but is slightly larger, 148 by 125.8 against 145 by 123.25,
 * so `overflow: 'hidden'` trims about 1.5 from its left and right sides. The active border adds 2
 * on each side, and the resulting 149 still fits in the 160 of the panel.
 */
const styles = StyleSheet.create({
  panel: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: 160,
    height: '100%',
    backgroundColor: '#E6E6E6',
    ...elevationStyles.lvl3,
  },
  list: { alignItems: 'center', gap: 6, paddingVertical: 6 },
  active: { borderWidth: 2, borderColor: 'grey' },
  tile: {
    width: 145,
    height: 123.25,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'white',
    overflow: 'hidden',
  },
  icon: { width: 148, height: 125.8, maxHeight: 125.8 },
});
