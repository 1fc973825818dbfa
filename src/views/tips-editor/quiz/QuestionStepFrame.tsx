/*
 * Puts its children in a scrolling container that makes room for the keyboard, inside a layout
 * told whether the screen is large. Both question steps share it, so their column and page styles
 * stay the same.
 */
import type { ReactNode } from 'react';
import { isLargeScreen } from '#/models/app-context/screenSelectors';
import { useAppSelector } from '#/store/hooks';
import { DesktopLayout } from '#/views/components/page/DesktopLayout';
import { KeyboardAvoidingContainer } from '#/views/components/page/KeyboardAvoidingContainer';
import { questionColumn, stepPage } from '../content/columns';

/** Around both steps of a question tip. */
export function QuestionStepFrame({ children }: { children: ReactNode }) {
  return (
    <DesktopLayout isDesktopScreen={useAppSelector(isLargeScreen)} contentContainerStyle={questionColumn}>
      <KeyboardAvoidingContainer useScrollView style={stepPage}>
        {children}
      </KeyboardAvoidingContainer>
    </DesktopLayout>
  );
}
