/** A card as its owner enters it. */
export interface EnteredCard {
  card_type: string;
  holder: string;
  number: string;
  expiration_month: number;
  expiration_year: number;
}

/** A card as it is shown to its owner afterwards. */
export interface Card extends Omit<EnteredCard, 'number'> {
  masked_number: string;
  number_last_digits: string;
  credit_card_expired: boolean;
}

export function maskCard({
  number,
  card_type,
  holder,
  expiration_month,
  expiration_year,
}: EnteredCard): Card {
  const lastDigits = number.slice(-4);
  return {
    card_type,
    holder,
    expiration_month,
    expiration_year,
    masked_number: lastDigits.padStart(number.length, '*'),
    number_last_digits: lastDigits,
    credit_card_expired: new Date(expiration_year, expiration_month) < new Date(),
  };
}
