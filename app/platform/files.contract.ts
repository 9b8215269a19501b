import * as files from './files';

const path = `${files.documentsFolder}050324_0930123.jpg`;
const other = `${files.cacheFolder}copy.jpg`;

/** What callers may rely on, on phones and in the browser alike. */
export function itKeepsFiles(): void {
  beforeEach(async () => {
    await files.removeFile(path);
    await files.removeFile(other);
  });

  it('gives back text and bytes as they were written', async () => {
    const text = 'Größe 5 µm, 日本語 and 🙂';
    await files.writeText(path, text);
    expect(await files.readText(path)).toBe(text);
    expect(await files.readBytes(path)).toEqual(new Uint8Array(Buffer.from(text)));

    await files.writeBytes(path, Uint8Array.of(0, 255, 10));
    expect(Array.from(await files.readBytes(path))).toEqual([0, 255, 10]);
    expect(await files.readBase64(path)).toBe('AP8K');
  });

  it('names the files of a folder, but not those of folders below', async () => {
    await files.writeText(path, 'one');
    await files.writeText(other, 'elsewhere');
    await files.writeText(`${files.documentsFolder}below/two.jpg`, 'two');
    const names = await files.namesIn(files.documentsFolder);
    expect(names.filter((name) => name.endsWith('.jpg'))).toEqual(['050324_0930123.jpg']);
    expect(await files.namesIn(`${files.documentsFolder}none/`)).toEqual([]);
    await files.removeFile(`${files.documentsFolder}below/two.jpg`);
  });

  it('writes a long content in pieces, whole or not at all', async () => {
    const piece = async (text: string) => new TextEncoder().encode(text);
    await files.writePieces(path, [piece('one, '), piece('two, '), piece('three')]);
    expect(await files.readText(path)).toBe('one, two, three');
    const broken = Promise.reject(new Error('No more'));
    await expect(files.writePieces(path, [piece('four'), broken])).rejects.toThrow('No more');
    expect(await files.readText(path)).toBe('one, two, three');
    await files.copyFile(path, other);
    expect(await files.readBase64(other)).toBe(btoa('one, two, three'));
  });

  it('moves and copies over a file that is already there', async () => {
    await files.writeText(path, 'new');
    await files.writeText(other, 'old');
    await files.copyFile(path, other);
    expect([await files.readText(path), await files.readText(other)]).toEqual(['new', 'new']);

    await files.writeText(path, 'newer');
    await files.moveFile(path, other);
    expect(await files.readText(other)).toBe('newer');
    expect(await files.fileExists(path)).toBe(false);
  });

  it('takes a path with and without "file://" for the same file', async () => {
    await files.writeText(path, 'one');
    expect(await files.readText(`file://${path}`)).toBe('one');
    await files.moveFile(`file://${path}`, path);
    expect(await files.fileExists(path)).toBe(true);
  });

  it.each([
    ['read', () => files.readText(path)],
    ['move', () => files.moveFile(path, other)],
    ['upload', () => files.uploadFile('http://127.0.0.1:1/', path, { method: 'PUT' })],
  ])('refuses to %s a file that is missing', async (_, action) => {
    await expect(action()).rejects.toMatchObject({ name: 'FileError', path });
  });

  it('removes a file, also one that is gone already', async () => {
    await files.writeText(path, 'x');
    await files.removeFile(path);
    await files.removeFile(path);
    expect(await files.fileExists(path)).toBe(false);
  });
}
