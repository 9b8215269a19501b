import { readdirSync } from 'node:fs';
import { join } from 'node:path';

import type { ComponentType } from 'react';
import { renderToStaticMarkup } from 'react-dom/server';
import type { SvgProps } from 'react-native-svg';

import { CoverPlaceholderIllustration } from './CoverPlaceholderIllustration';
import { ImagePlaceholderIllustration } from './ImagePlaceholderIllustration';

// There is no window here whose size the logo could follow.
jest.mock('app/platform/device', () => ({
  isTablet: () => false,
  statusBarHeight: 0,
  windowSize: () => ({ width: 360, height: 640 }),
}));

const pictures = readdirSync(__dirname)
  .filter((file) => /^[A-Z]\w+\.tsx$/.test(file))
  .map((file) => {
    const name = file.replace('.tsx', '');
    const module = jest.requireActual<Record<string, ComponentType<SvgProps>>>(
      join(__dirname, name),
    );
    return [name, module[name]!] as const;
  });

const found = (pattern: RegExp, text: string) => [...text.matchAll(pattern)].map(([, id]) => id!);

it('shares no gradient or clip path between the pictures of a page', () => {
  const page = renderToStaticMarkup(
    <>
      {[...pictures, ...pictures].map(([name, Picture], i) => (
        <Picture key={name + i} />
      ))}
    </>,
  );
  const drawings = page.split(/(?=<svg)/);
  expect(drawings).toHaveLength(pictures.length * 2);
  const ids = found(/ id="([^"]+)"/g, page);
  expect(ids.length).toBeGreaterThan(100);
  expect(new Set(ids).size).toBe(ids.length);
  for (const drawing of drawings) {
    const own = found(/ id="([^"]+)"/g, drawing);
    expect(own).toEqual(expect.arrayContaining(found(/url\(#([^)]+)\)/g, drawing)));
  }
});

it('covers any box with the image placeholder, its middle in the middle', () => {
  const root = (markup: string) => /<svg[^>]*>/.exec(markup)![0];
  const cover = root(renderToStaticMarkup(<CoverPlaceholderIllustration />));
  expect(cover).toContain('preserveAspectRatio="xMidYMid slice"');
  expect(cover).toMatch(/ width="100%".* height="100%"|height="100%".* width="100%"/);
  expect(cover).toContain('viewBox="0 0 800 216"');
  expect(root(renderToStaticMarkup(<ImagePlaceholderIllustration />))).toContain('width="800"');
});
