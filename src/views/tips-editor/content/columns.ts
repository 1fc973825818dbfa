import { StyleSheet } from 'react-native';
import {
  DESKTOP_CONTAINER_WIDTH_TIPS_QUESTION,
  DESKTOP_SMALL_CONTAINER_WIDTH,
} from '#/views/components/page/desktopConstants';
import { white } from '#/views/components/theme/palette';

// The columns that hold a step on a large screen.
export const { smallColumn, questionColumn } = StyleSheet.create({
  smallColumn: { maxWidth: DESKTOP_SMALL_CONTAINER_WIDTH, backgroundColor: white },
  questionColumn: { maxWidth: DESKTOP_CONTAINER_WIDTH_TIPS_QUESTION, backgroundColor: white },
});
