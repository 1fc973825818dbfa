import type { ReactNode } from 'react';
import { type ImageSourcePropType, StyleSheet } from 'react-native';
import { isLargeScreen, isSmallScreen } from '#/models/app-context/screenSelectors';
import { useAppSelector } from '#/store/hooks';
import { useDesign } from '#/views/components/theme/useDesign';
import { CommonValidationViewsLargeWrapper, CommonValidationViewsSmallWrapper } from '../frames/validationFrames';
import { StepColumn } from '../steps/stepParts';

/** What the steps of the securing hand down to one another. */
export type SecuringProps = {
  /** `mobileNumber` is masked, and empty when the server knows none. */
  account: { email: string; password?: string; cguVersion?: number; mobileNumber: string };
  frame: { nbrSteps: number; hideTabs: boolean; backgroundImage?: ImageSourcePropType };
  onGoBack: () => void;
};

type Props = SecuringProps['frame'] & {
  label: string;
  currentStep: number;
  displaySupportEmail?: boolean;
  onGoBack: () => void;
  children: ReactNode;
};

/** A step keeps its state above this frame, so that a turned tablet is not sent a second code. */
export function ValidationFrame({ backgroundImage, children, ...frame }: Props) {
  const { mainColor } = useDesign();
  const isLarge = useAppSelector(isLargeScreen);
  const isSmallMode = useAppSelector(isSmallScreen);
  const body = (
    <StepColumn
      endsAboveFooter={frame.displaySupportEmail !== false}
      style={[styles.body, isSmallMode && styles.tight]}
    >
      {children}
    </StepColumn>
  );
  return isLarge ? (
    <CommonValidationViewsLargeWrapper {...frame} mainColor={mainColor} backgroundImage={backgroundImage}>
      {body}
    </CommonValidationViewsLargeWrapper>
  ) : (
    <CommonValidationViewsSmallWrapper {...frame} mainColor={mainColor} wrapperStyle={styles.band}>
      {body}
    </CommonValidationViewsSmallWrapper>
  );
}

const styles = StyleSheet.create({
  // High enough for the back button, with or without the tabs.
  band: { minHeight: 100, justifyContent: 'center' },
  body: { gap: 14, paddingTop: 10, paddingBottom: 10 },
  tight: { gap: 10 },
});
