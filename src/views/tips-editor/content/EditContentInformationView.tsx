/*
 * Puts the article form of an information tip on a scrolling page that makes room for the
 * keyboard. The handlers are bound to the tip's cid.
 */
import type { Category } from '#/models/categories/category';
import type { Design } from '#/models/design/design';
import type { Tip } from '#/models/tips/tip';
import type { ById } from '#/models/types';
import { KeyboardAvoidingContainer } from '#/views/components/page/KeyboardAvoidingContainer';
import { centredForm, stepPage } from './columns';
import { EditContentNotionForm } from './EditContentNotionForm';
import { useNotionHandlers } from './useNotionHandlers';

type Props = { currentTip: Tip; categories?: ById<Category>; design: Design };

export function EditContentInformationView({ currentTip, categories, design }: Props) {
  // All the handlers are passed on, `onImageChange` among them, and that is what makes the form
  // show its cover chooser. The hook is called within the JSX but still on each render, so it must
  // not end up under a condition.
  return (
    <KeyboardAvoidingContainer useScrollView style={stepPage}>
      <EditContentNotionForm
        containerStyle={centredForm}
        tip={currentTip}
        categories={categories}
        design={design}
        {...useNotionHandlers(currentTip.cid)}
      />
    </KeyboardAvoidingContainer>
  );
}
