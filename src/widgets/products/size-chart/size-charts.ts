/** A label, and what is written for each of the letter sizes. */
type Row = readonly [label: string, values: string];

/**
 * Seven sizes, separated by a comma and a space. Rows are split at the same separator and matched
 * to these by position alone, so each must list seven values in this order.
 */
const letterSizes = 'XXS, XS, S, M, L, XL, XXL';

/**
 * The label is a `th` in either case, which is what the sticky first column relies on; `tag`
 * decides only about the values. "76 - 79, 80 - 83" gives two cells, as a range has no comma. Text
 * enters the markup unescaped, so a `<` or `&` in it has to be written as an entity.
 */
const row = (tag: 'th' | 'td', [label, values]: Row) =>
  `<tr>${[`<th>${label}</th>`, ...values.split(', ').map((value) => `<${tag}>${value}</${tag}>`)].join('')}</tr>`;

/**
 * The size letters become the head row, with the heading in the label's place. The wrapping `div`
 * carries the class that scrolls sideways, so each table of a page scrolls by itself.
 */
const table = (heading: string, ...rows: Row[]) =>
  `<div class="table-responsive"><table>
${[row('th', [heading, letterSizes]), ...rows.map((one) => row('td', one))].join('\n')}
</table></div>`;

/** Beside their labels, the sizes scroll. */
const page = (...parts: string[]) => `<meta name="viewport" content="width=device-width">
<style>
body { font: 14px sans-serif; }
.table-responsive { overflow-x: auto; }
table { width: 100%; border-collapse: collapse; white-space: nowrap; }
table, th, td { border: 1px solid black; }
th, td { padding: 15px; text-align: left; }
th:first-child { position: sticky; left: -1px; width: 0; white-space: normal; background: white; }
/* Its border would scroll away. */
th:first-child::after { position: absolute; inset: 0 -1px 0 auto; border-right: 1px solid black; content: ""; }
</style>
${parts.join('\n')}`;

/** Each size is a centimetre longer than the one before. */
const inseams = (shortest: number) =>
  letterSizes
    .split(', ')
    .map((_, index) => `${shortest + index} - ${shortest + index + 1}`)
    .join(', ');

/** By what the chart is for, which is also a part of its title. */
export const SIZE_CHARTS = {
  GENERAL: page(
    table(
      'Solvane',
      ['AU / NZ / UK', '4, 6, 8, 10, 12, 14, 16'],
      ['USA / CA', '0, 2, 4, 6, 8, 10, 12'],
      ['EU', '32, 34, 36, 38, 40, 42, 44'],
    ),
  ),
  LEGGINGS: page(
    '<div class="card-body">',
    table(
      'Measurements',
      ['Waist (CM)', '60, 64, 68, 72, 77, 82, 88'],
      ['Hip (CM)', '84, 88, 92, 96, 101, 106, 112'],
    ),
    '<p>&nbsp;</p>',
    table(
      'Inseam Measurements',
      ['3/4 Length (CM)', inseams(44)],
      ['7/8 Length (CM)', inseams(58)],
      ['Ankle Length (CM)', inseams(63)],
      ['Full Length (CM)', inseams(69)],
    ),
    '</div>',
  ),
  'SPORTS BRA': page(
    table(
      'Bust Measurements',
      ['Bust (CM)', '76 - 79, 80 - 83, 84 - 87, 88 - 92, 93 - 97, 98 - 103, 104 - 110'],
      ['Underbust (CM)', '61 - 64, 65 - 68, 69 - 72, 73 - 77, 78 - 82, 83 - 87, 88 - 93'],
      ['AU Bra Size', '6A - 6C, 8A - 8C, 10A - 10C, 12A - 12C, 14A - 14C, 16A - 16C, 18A - 18C'],
      [
        'International Bra Size',
        '60A - 60C, 65A - 65C, 70A - 70C, 75A - 75C, 80A - 80C, 85A - 85C, 90A - 90C',
      ],
      ['UK Bra Size', '28A - 28C, 30A - 30C, 32A - 32C, 34A - 34C, 36A - 36C, 38A - 38C, 40A - 40C'],
    ),
    '<h2>Contour Zip Front Size Guide</h2>',
    '<p>With a C to F cup, choose your size by the underbust measurement.</p>',
    table(
      'SV size label',
      ['Bust (CM)', '82 - 87, 86 - 92, 90 - 97, 95 - 103, 100 - 108, 105 - 114, 111 - 121'],
      ['Underbust (CM)', '61 - 64, 65 - 68, 69 - 72, 73 - 77, 78 - 82, 83 - 87, 88 - 93'],
      ['Bra Size', '6C - 6F, 8C - 8F, 10C - 10F, 12C - 12F, 14C - 14F, 16C - 16F, 18C - 18F'],
    ),
  ),
};

/**
 * Follows the keys of the object, so a new chart extends it. Annotating `SIZE_CHARTS` as a record
 * of strings would widen this to any string.
 */
export type SizeChartKey = keyof typeof SIZE_CHARTS;

/** The chart for products of a category. */
export function sizeChartOf(categoryId = ''): SizeChartKey {
  // Asked first, so a category that names both, such as "sports_bra_and_tights_and_leggings", gets
  // the bra chart. A part of the id is enough: "clothing-sports_bras" matches too.
  if (categoryId.includes('sports_bra')) return 'SPORTS BRA';
  // Neither name is found in "clothing-tanks", nor in the empty string that replaces an undefined
  // category, so both end at `GENERAL`.
  return categoryId.includes('tights_and_leggings') ? 'LEGGINGS' : 'GENERAL';
}
