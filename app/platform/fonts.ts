/** Phones hold the typefaces in their native projects (`app.config.ts`): no text waits for them. */
export function loadTypefaces(): void {}
