/*
 * Prints the title of a tip and, if there is one, the name of its author, which may lead to a
 * profile. The name comes from getTipsAuthor but the link from the id on the tip, so a name can be
 * shown without being pressable.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { Tip } from '#/models/tips/tip';
import { getTipTitle } from '#/models/tips/tipContent';
import { getTipsAuthor } from '#/models/tips/tipDisplay';
import { pushUserProfilePage } from '#/navigation/actions/people';
import { useAppDispatch } from '#/store/hooks';
import { Touchable } from '#/views/components/buttons/Touchable';
import { Text } from '#/views/components/text/Text';

type Props = { tip: Tip; textColor: string; canShowUserProfilePages?: boolean; style?: StyleProp<ViewStyle> };

export function TipEndPageTitle({ tip, textColor: color, canShowUserProfilePages, style }: Props) {
  const t = useTranslation();
  const dispatch = useAppDispatch();
  const author = getTipsAuthor(tip);
  // Undefined when the flag is off or the tip has no author id. This one value both disables the
  // press and guards the dispatch.
  const profileId = canShowUserProfilePages ? tip.author?._id : undefined;
  // The double negation matters for an empty name, which would otherwise be rendered as a string
  // outside a Text.
  return (
    <View style={[styles.block, style]}>
      <Text numberOfLines={4} style={[styles.title, { color }]}>
        {getTipTitle(tip)}
      </Text>
      {!!author && (
        <Touchable disabled={!profileId} onPress={() => profileId && dispatch(pushUserProfilePage({ profileId }))}>
          <Text style={styles.author}>
            {t('global-user:tips.createdBy')} <Text style={[styles.author, { color }]}>{author}</Text>
          </Text>
        </Touchable>
      )}
    </View>
  );
}

/**
 * The grey of the author style stays on the label, while the nested name overrides it with
 * textColor.
 */
const styles = StyleSheet.create({
  block: { alignItems: 'center', gap: 8 },
  title: { fontSize: 20, lineHeight: 24, letterSpacing: -0.3, textAlign: 'center' },
  author: { fontSize: 15, lineHeight: 18, textAlign: 'center', color: '#A4A4A4' },
});
