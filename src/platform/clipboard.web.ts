const asFile = (text: string) => new Blob([text], { type: 'text/plain' });

/** Used if `navigator.clipboard` fails, or is missing, as on pages without https. */
function copySelected(text: string) {
  const field = document.createElement('textarea');
  field.value = text;
  document.body.append(field);
  field.select();
  const isCopied = document.execCommand('copy');
  field.remove();
  return isCopied;
}

/** The clipboard accepts writes only during a tap, so it gets the text's promise at once. */
export async function toClipboard(text: Promise<string>) {
  try {
    await navigator.clipboard.write([new ClipboardItem({ 'text/plain': text.then(asFile) })]);
    return true;
  } catch {
    return copySelected(await text);
  }
}
