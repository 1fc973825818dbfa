import { Placeholder } from '#/views/components/Placeholder';

export function RecoverIdentifierPage() {
  return <Placeholder feature="Identifier recovery" />;
}
