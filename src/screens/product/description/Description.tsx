/*
 * Puts a product's HTML description into an accordion, with one arrow image for both states,
 * turned a quarter when open. The caller's settings are spread last, so they win over the title
 * and icons set here.
 */
import { Accordion, type AccordionProps } from '@framework/components/Accordion';
import { keys, TLi18n } from '@src/i18n';
import { assetsImages } from '@src/theme';
import { ProductDescriptionComponent } from './ProductDescriptionComponent';

interface DescriptionProps extends Omit<AccordionProps, 'content' | 'children' | 'renderContent'> {
  /**
   * Without it the title still shows, but the body renders nothing.
   */
  description?: string;
}

/** A product's description below its title, which opens it. */
export const Description = ({ description, ...settings }: DescriptionProps) => (
  <Accordion
    title={TLi18n.string(keys.pdp.description)}
    iconFormat="image"
    closedIconImage={assetsImages.arrowRight}
    openIconImage={assetsImages.arrowRight}
    openIconStyle={{ transform: [{ rotate: '90deg' }] }}
    {...settings}
  >
    <ProductDescriptionComponent description={description} />
  </Accordion>
);
