import { BlockingPlaceholder } from '#/views/components/page/BlockingPlaceholder';

export function AccountValidation() {
  return <BlockingPlaceholder feature="Securing your account" />;
}
