/** Elements by name, in the order in which they are written. */
export interface XmlRecord {
  readonly [name: string]: string | number | XmlRecord;
}

const INDENT = '    ';
const NAMESPACES = [
  'xmlns:soap="http://schemas.xmlsoap.org/soap/envelope/"',
  'xmlns:xsi="http://www.w3.org/2001/XMLSchema-instance"',
  'xmlns:xsd="http://www.w3.org/2001/XMLSchema"',
];

/** Characters that XML can't hold in any form; pasted text may bring them. */
const NOT_XML = /[^\t\n\r\u0020-\ud7ff\ue000-\ufffd\u{10000}-\u{10ffff}]/gu;

const escaped = (text: string): string => text.replace(NOT_XML, '').replace(/&/g, '&amp;').replace(/</g, '&lt;').replace(/>/g, '&gt;');

const linesOf = (record: XmlRecord): string[] =>
  Object.entries(record)
    .flatMap(([name, value]) =>
      typeof value === 'object' ? [`<${name}>`, ...linesOf(value), `</${name}>`] : `<${name}>${escaped(String(value))}</${name}>`,
    )
    .map((line) => INDENT + line);

/** Wraps a transaction in a SOAP 1.1 envelope. */
export const convertToXml = (body: XmlRecord): string =>
  [
    '<?xml version="1.0" encoding="utf-8"?>',
    `<soap:Envelope ${NAMESPACES.join(' ')}>`,
    ...linesOf({ 'soap:Body': body }),
    '</soap:Envelope>',
  ].join('\n');

/** The elements at a path of child names, whether each occurs once, several times or not at all. */
export const elementsAt = (parent: ParentNode, ...[name, ...rest]: string[]): Element[] =>
  Array.from(parent.children)
    .filter(({ tagName }) => tagName === name)
    .flatMap((child) => (rest.length ? elementsAt(child, ...rest) : child));

/** The text of a child element; empty if there is none. */
export const textAt = (parent: Element, name: string): string => elementsAt(parent, name)[0]?.textContent.trim() ?? '';

/** The content of a SWAP answer. Throws if the text is anything else. */
export const readAnswer = (xml: string): Element => {
  const document = new DOMParser().parseFromString(xml, 'text/xml');
  const [answer] = elementsAt(document, 'soap:Envelope', 'soap:Body', 'swapSearch');
  // Browsers return the part before a syntax error, with this element added.
  if (!answer || document.querySelector('parsererror')) throw new Error('Unreadable SWAP answer');
  return answer;
};
