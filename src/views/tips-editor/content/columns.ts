import { StyleSheet } from 'react-native';
import {
  DESKTOP_CONTAINER_WIDTH_TIPS_QUESTION,
  DESKTOP_SMALL_CONTAINER_WIDTH,
} from '#/views/components/page/desktopConstants';
import { white } from '#/views/components/theme/palette';

export const { stepPage, smallColumn, questionColumn, centredForm } = StyleSheet.create({
  stepPage: { backgroundColor: white },
  // Of a step on a large screen
  smallColumn: { maxWidth: DESKTOP_SMALL_CONTAINER_WIDTH, backgroundColor: white },
  questionColumn: { maxWidth: DESKTOP_CONTAINER_WIDTH_TIPS_QUESTION, backgroundColor: white },
  // For a form without such a column around it
  centredForm: { width: '100%', maxWidth: DESKTOP_SMALL_CONTAINER_WIDTH, alignSelf: 'center' },
});
