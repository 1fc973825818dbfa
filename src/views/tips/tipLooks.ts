/*
 * Maps tips and their metrics to icons, colours and labels, so that views need not repeat these
 * choices. Icons from the library are wrapped by `lineIcon` once, when the module loads, which
 * gives each a stable component identity across renders.
 */
import FileText from 'lucide-react-native/icons/file-text';
import Lightbulb from 'lucide-react-native/icons/lightbulb';
import MessageCircleQuestionMark from 'lucide-react-native/icons/message-circle-question-mark';
import Play from 'lucide-react-native/icons/play';
import Share2 from 'lucide-react-native/icons/share-2';
import ThumbsUp from 'lucide-react-native/icons/thumbs-up';
import { translate } from '#/i18n/translate';
import type { Tip } from '#/models/tips/tip';
import type { TipMetric, TipsType } from '#/models/tips/tipsEnums';
import { TIPS_TYPE } from '#/models/tips/tipsEnums';
import type { IconComponent } from '#/views/components/icons/icon';
import { lineIcon } from '#/views/components/icons/icon';
import { SystemEyeIcon } from '#/views/components/icons/SystemEyeIcon';
import { cyan60, darkGrey500, green60 } from '#/views/components/theme/palette';

/**
 * The default fill matches the colour in `METRIC_LOOKS`; a caller can pass its own, as `MoodDisc`
 * does with white.
 */
export const SocialAppreciationLikeIconFilled = lineIcon(ThumbsUp, { solid: true, defaultFill: cyan60 });
export const SocialAppreciationUsefullIcon = lineIcon(Lightbulb, { strokeWidth: 2.5, defaultFill: green60 });

const VideoIcon = lineIcon(Play, { solid: true });
const ArticleIcon = lineIcon(FileText);
const QuestionIcon = lineIcon(MessageCircleQuestionMark);

/**
 * The types that have a label of their own. Any other type, or none, falls back to the key
 * `global-user:tipsEdit.types.all.own`.
 */
const NAMED_TYPES = [TIPS_TYPE.INFORMATION, TIPS_TYPE.TIPS, TIPS_TYPE.QUESTION];

/**
 * Typed as a record over `TipMetric`, so a new metric does not compile until it has an entry here,
 * and the lookups below need no fallback.
 */
const METRIC_LOOKS: Readonly<Record<TipMetric, { Icon: IconComponent; color: string }>> = {
  likes: { Icon: SocialAppreciationLikeIconFilled, color: cyan60 },
  usefulls: { Icon: SocialAppreciationUsefullIcon, color: green60 },
  shares: { Icon: lineIcon(Share2), color: darkGrey500 },
  views: { Icon: SystemEyeIcon, color: darkGrey500 },
};

/**
 * The video icon is the default: it serves whatever is neither a question nor information,
 * including a tip with no type.
 */
export function getTipIcon({ tipsType }: Pick<Tip, 'tipsType'>) {
  if (tipsType === TIPS_TYPE.QUESTION) return QuestionIcon;
  return tipsType === TIPS_TYPE.INFORMATION ? ArticleIcon : VideoIcon;
}

/** "My video tips" */
export const getTipsTypeOwnLabel = (tipsType?: TipsType) =>
  translate(`global-user:tipsEdit.types.${NAMED_TYPES.find((type) => type === tipsType) ?? 'all'}.own`);

export const getTipMetricIcon = (metric: TipMetric) => METRIC_LOOKS[metric].Icon;

/**
 * Metric names are plural, so a mood must have its "s" added before it is looked up here.
 */
export const getTipMetricColor = (metric: TipMetric) => METRIC_LOOKS[metric].color;
