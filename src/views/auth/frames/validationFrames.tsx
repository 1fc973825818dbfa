import type { ReactNode } from 'react';
import { type ImageSourcePropType, StyleSheet } from 'react-native';
import { CommonLoginViewsWrapper } from './CommonLoginViewsWrapper';
import { CommonWrapperHeader, type CommonWrapperHeaderProps } from './CommonWrapperHeader';

type Props = Omit<CommonWrapperHeaderProps, 'switchTabsColor'> & {
  children?: ReactNode;
  onGoBack?: () => void;
  showGoBackBtn?: boolean;
  displaySupportEmail?: boolean;
};

/** A step of the account validation, as a card with its header on white. */
export function CommonValidationViewsLargeWrapper({
  children,
  onGoBack,
  showGoBackBtn,
  backgroundImage,
  displaySupportEmail = true,
  ...header
}: Props & { backgroundImage?: ImageSourcePropType }) {
  return (
    <CommonLoginViewsWrapper
      onGoBack={onGoBack}
      mainColor={header.mainColor}
      useDesktopMode={false}
      showGoBackBtn={showGoBackBtn}
      backgroundImage={backgroundImage}
      displaySupportEmail={displaySupportEmail}
    >
      <CommonWrapperHeader {...header} switchTabsColor wrapperStyle={[styles.header, header.wrapperStyle]} />
      {children}
    </CommonLoginViewsWrapper>
  );
}

/** A step of the account validation, as a panel below a band. A large screen leaves the band out. */
export function CommonValidationViewsSmallWrapper({
  children,
  onGoBack,
  showGoBackBtn,
  displaySupportEmail = true,
  ...header
}: Props) {
  return (
    <CommonLoginViewsWrapper
      onGoBack={onGoBack}
      mainColor={header.mainColor}
      showGoBackBtn={showGoBackBtn}
      displaySupportEmail={displaySupportEmail}
      HeaderComponent={<CommonWrapperHeader {...header} />}
    >
      {children}
    </CommonLoginViewsWrapper>
  );
}

const styles = StyleSheet.create({
  header: { marginBottom: 20 },
});
