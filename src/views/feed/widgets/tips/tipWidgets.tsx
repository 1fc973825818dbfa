/*
 * Draws the feed's cards about tips: news, published tips and shared tips. Each exported widget
 * works out its title and hands the rest to TipsCommonWidget, which looks the tip up in the store
 * from the action, wraps it in WidgetsWrapper and opens the tip on a press. Body then picks the
 * content by the kind of tip. A card whose tip or sharer can't be found renders nothing.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { getSourceUserFromActions, getTipFromAction } from '#/models/feed/actionContent';
import type { Tip } from '#/models/tips/tip';
import { isVideoTip } from '#/models/tips/tipContent';
import { TIPS_TYPE } from '#/models/tips/tipsEnums';
import { forumName } from '#/models/user/displayNames';
import { goToViewTip } from '#/navigation/actions/pages';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { WidgetsWrapper } from '../frame/WidgetsWrapper';
import type { WidgetProps } from '../widgetProps';
import { TipsNewsWidgetContentLarge, TipsNewsWidgetContentSmall, TipsWidgetContent } from './tipBodies';
import { AuthorName, getVirtualTipsActionStatusLabel, TipExcerpt } from './tipParts';

export function ActivityTipsNewsPublishedTimelineWidget(props: WidgetProps) {
  const t = useTranslation();
  return <TipsCommonWidget {...props} title={t('global-user:timelineWidgets.activity-tips-news-published.title')} />;
}

export function ActivityTipsPublishedTimelineWidget(props: WidgetProps) {
  const t = useTranslation();
  return <TipsCommonWidget {...props} title={t('global-user:timelineWidgets.activity-tips-published.title')} />;
}

/**
 * Passes on action, isLarge and style alone, so isVirtual and the moods callback don't reach the
 * frame of a shared tip. The subtitle needs the sharer's name, hence no card without one.
 */
export function ActivityTipsSharedTimelineWidget({ action, isLarge, style }: WidgetProps) {
  const t = useTranslation();
  const sharer = getSourceUserFromActions(action);
  if (!sharer) return null;
  return (
    <TipsCommonWidget
      {...{ action, isLarge, style }}
      isShared
      title={t('global-user:timelineWidgets.activity-tips-shared.title')}
      subtitle={t('global-user:timelineWidgets.activity-tips-shared.subtitle', { shareName: forumName(sharer) })}
    />
  );
}

/**
 * isShared is taken out of the props before the spread, so the wrapper doesn't receive it.
 */
function TipsCommonWidget({ isShared, ...frame }: ComponentProps<typeof WidgetsWrapper> & { isShared?: boolean }) {
  const t = useTranslation();
  const dispatch = useAppDispatch();
  const tip = useAppSelector((state) => getTipFromAction(state, frame.action));
  if (!tip) return null;
  // For a shared tip the frame gets no tip, while the status label, the press and the body still
  // use it.
  return (
    <WidgetsWrapper
      {...frame}
      tip={isShared ? undefined : tip}
      statusLabel={getVirtualTipsActionStatusLabel({ tip, isVirtual: frame.isVirtual }, t)}
      onPress={() => dispatch(goToViewTip(tip.cid))}
    >
      <Body tip={tip} isLarge={frame.isLarge} />
    </WidgetsWrapper>
  );
}

/**
 * The video test comes first: a tip of type INFORMATION that is also a video gets
 * TipsWidgetContent, not the news content.
 */
function Body({ tip, isLarge }: { tip: Tip; isLarge: boolean }) {
  if (isVideoTip(tip)) return <TipsWidgetContent tip={tip} isLarge={isLarge} />;
  if (tip.tipsType === TIPS_TYPE.INFORMATION)
    return isLarge ? <TipsNewsWidgetContentLarge tip={tip} /> : <TipsNewsWidgetContentSmall tip={tip} />;
  return (
    <View style={styles.excerpt}>
      <AuthorName author={tip.author} />
      <TipExcerpt tip={tip} nbrOfLines={3} />
    </View>
  );
}

const styles = StyleSheet.create({ excerpt: { gap: 10 } });
