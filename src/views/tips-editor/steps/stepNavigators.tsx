import CircleHelp from 'lucide-react-native/icons/circle-question-mark';
import FileText from 'lucide-react-native/icons/file-text';
import Video from 'lucide-react-native/icons/video';
import {
  tipHasAllRequiredNotionData,
  tipHasAllRequiredQuizzData,
  tipHasAllRequiredVideoMetaData,
  tipHasQuestionName,
} from '#/models/tips/editing/publication';
import { lineIcon } from '#/views/components/icons/icon';
import { TipsInformationContentStep } from '../content/TipsInformationContentStep';
import { TipsVideoContentStep } from '../content/TipsVideoContentStep';
import { TipsInformationQuizzStep } from '../quiz/TipsInformationQuizzStep';
import { TipsQuestionContextStep } from '../quiz/TipsQuestionContextStep';
import { TipsQuestionTitleStep } from '../quiz/TipsQuestionTitleStep';
import { TipsVideoQuizzStep } from '../quiz/TipsVideoQuizzStep';
import { VideoTimelineHomeRoot } from '../timeline/VideoTimelineHomeRoot';
import { createTipsEditTabNavigator } from './createTipsEditTabNavigator';

const VideoIcon = lineIcon(Video);
const QuizIcon = lineIcon(CircleHelp);
const ArticleIcon = lineIcon(FileText);

export const TipsVideoEditTabNavigator = createTipsEditTabNavigator([
  {
    stepName: 'step1',
    screen: VideoTimelineHomeRoot,
    validator: tipHasAllRequiredVideoMetaData,
    Icon: VideoIcon,
  },
  { stepName: 'step2', screen: TipsVideoQuizzStep, validator: tipHasAllRequiredQuizzData, Icon: QuizIcon },
  { stepName: 'step3', screen: TipsVideoContentStep, validator: tipHasAllRequiredNotionData, Icon: ArticleIcon },
]);

export const TipsInformationEditTabNavigator = createTipsEditTabNavigator([
  { stepName: 'step1', screen: TipsInformationContentStep, validator: tipHasAllRequiredNotionData, Icon: ArticleIcon },
  { stepName: 'step2', screen: TipsInformationQuizzStep, validator: tipHasAllRequiredQuizzData, Icon: QuizIcon },
]);

export const TipsQuestionEditTabNavigator = createTipsEditTabNavigator([
  { stepName: 'step1', screen: TipsQuestionTitleStep, validator: tipHasQuestionName, Icon: ArticleIcon },
  { stepName: 'step2', screen: TipsQuestionContextStep, validator: tipHasQuestionName, Icon: ArticleIcon },
]);
