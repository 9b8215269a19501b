import { z } from 'zod';
import type { Api } from '../access';
import { readBody } from '../input';

/** A translation that anybody can recognise: the language in front of the text. */
export function addTranslations(api: Api): void {
  const wish = z.object({ textToTranslate: z.string(), targetLanguage: z.string() });
  api.post('/organizations/:org/ai/translation/translations', async (c) => {
    const { textToTranslate, targetLanguage } = await readBody(c, wish);
    return c.json({ translatedText: `[${targetLanguage}] ${textToTranslate}` });
  });
}
