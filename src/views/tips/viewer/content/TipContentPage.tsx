/*
 * Chooses the view for the content page by the type of the tip. The props are those of
 * TipVideoPage, because the default branch passes them on whole, while the other branches pick
 * what they need.
 */
import type { ComponentProps } from 'react';
import { getTipType } from '#/models/tips/tipContent';
import { TIPS_TYPE } from '#/models/tips/tipsEnums';
import { TipVideoPage } from '#/views/content/video/TipVideoPage';
import { TipQuestionContent } from '../../question-tip/TipQuestionContent';
import { InformationTipContent } from './InformationTipContent';

export type TipContentProps = ComponentProps<typeof TipVideoPage>;

export function TipContentPage(props: TipContentProps) {
  switch (getTipType(props.tip)) {
    case TIPS_TYPE.INFORMATION:
      return <InformationTipContent tip={props.tip} design={props.design} isVisible={props.isVisible} />;
    case TIPS_TYPE.QUESTION:
      return <TipQuestionContent tip={props.tip} design={props.design} />;
    // Also takes a tip without a type, so there is no tip for which the page stays empty.
    default:
      return <TipVideoPage {...props} />;
  }
}
