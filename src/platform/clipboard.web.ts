const asFile = (text: string) => new Blob([text], { type: 'text/plain' });

/** For browsers that take no promise, and for pages without https, which have no clipboard of their own. */
function copySelected(text: string) {
  const field = document.createElement('textarea');
  field.value = text;
  document.body.append(field);
  field.select();
  const isCopied = document.execCommand('copy');
  field.remove();
  return isCopied;
}

/** A clipboard opens only to a tap. So it is given the promise of a text at once. */
export async function toClipboard(text: Promise<string>) {
  try {
    await navigator.clipboard.write([new ClipboardItem({ 'text/plain': text.then(asFile) })]);
    return true;
  } catch {
    return copySelected(await text);
  }
}
