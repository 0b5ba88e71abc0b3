import { defineActivity, doubled, tooFew, type Common } from '../activity.ts';

/** Bars that fill as they come into view. Each opens what it means; it is done when all were opened. */
export interface BarChart extends Common {
  bars: readonly Bar[];
  /** Stands after each value. */
  unit?: string;
  /** The value of a full bar: 100 for percentages, otherwise the largest. */
  full?: number;
  /** Where the numbers come from, or that they are invented. */
  source: string;
}

export interface Bar {
  label: string;
  value: number;
  text: string;
}

export const fullOf = ({ bars, unit, full }: BarChart): number =>
  full ?? (unit === '%' ? 100 : Math.max(...bars.map(({ value }) => value)));

export const barChart = defineActivity<BarChart>({
  type: 'bar-chart',
  instruction: 'Toque em uma barra para saber mais.',
  printed: true,
  problems: (record) => [
    tooFew('bars', record.bars),
    ...doubled(record.bars.map(({ label }) => label)),
    ...record.bars.map(
      ({ label, value }) =>
        !(value >= 0 && value <= fullOf(record)) &&
        `"${label}" doesn't fit between 0 and a full bar`,
    ),
  ],
});
